/*
 * Builds the requests for creating, paging and reading work orders under one base path, and passes
 * them to the shared reply helpers.
 */
import { agent } from 'framework/core/agent';
import { confirmedOf, type Page, type PageQuery, replyOf } from 'framework/core/request';
import type { InstallWorkOrder, InstallWorkOrderRecord, InstallWorkOrderRequest } from '../orderTypes';

const WORK_ORDERS = '/api/parvenza/mobile/backDealer/workOrder';

export const createAfterSaleOrder = (request: InstallWorkOrderRequest) =>
  confirmedOf(agent.post(`${WORK_ORDERS}/create`).send(request), '服务器开小差了，本次操作失败！请稍后再试');

export const getAfterSaleOrderList = (query: { shopOrderSerial: string } & PageQuery) =>
  replyOf<Page<InstallWorkOrder>>(agent.get(`${WORK_ORDERS}/paging`).query(query));

/**
 * The type admits an empty answer; `getAfterSaleOrderDetail` in the install model turns that into
 * a `Refusal` with the same text.
 */
export const getAfterSaleOrderDetail = (crmWorkOrderId: string) =>
  confirmedOf<InstallWorkOrderRecord | undefined>(
    agent.get(`${WORK_ORDERS}/detail`).query({ crmWorkOrderId }),
    '找不到该工单的详情',
  );
