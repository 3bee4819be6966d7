import { router } from '../../router/router';
import type { RetailOrder } from '../../services/orderTypes';

/** A second tap finds the order open already. */
export const openOrder = ({ id }: RetailOrder) => router.navigate('OrderDetail', { orderId: id });
