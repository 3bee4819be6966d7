/*
 * Opens the detail page of an order by its id.
 */
import { router } from 'app/router/router';
import type { RetailOrder } from '../orderTypes';

export const openOrder = ({ id }: RetailOrder) => router.push('OrderDetail', { orderId: id });
