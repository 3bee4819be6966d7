import { router } from 'app/router/router';
import type { RetailOrder } from './orderTypes';

/** A second tap finds the order open already. */
export const openOrder = ({ id }: RetailOrder) => router.navigate('OrderDetail', { orderId: id });
