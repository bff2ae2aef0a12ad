import type { ServerResponse } from '@/base/serverResponse';
import type { Download } from '@/platform/http';
import { ServiceApi } from '../serviceApi';
import { Api } from '../transport';
import { UrlBuilder } from '../urls';
import { form, postText, query } from './sending';

export const myOrderCheck = query<'viewIndex' | 'viewSize'>(ServiceApi.getMySubOrders);
export const getRecentOrderDetails = query(ServiceApi.getRecentOrderDetails);
export const myTrackOrder = query<'subOrderId'>(ServiceApi.trackSubOrder);
export const orderDetail = query<'orderId'>(ServiceApi.orderDetail);

/** Stores the invoice in a file. */
export const getCustomerInvoice = (
  order: { orderId: string; subOrderId: string },
  filePath: string,
): Promise<Download | ServerResponse> =>
  Api.requestServerForInvoice(UrlBuilder.getRequestUrl(ServiceApi.getCustomerInvoice, order), filePath);

/** Takes the order off the shopper's list. */
export const hideSubOrder = form<'subOrderId'>(ServiceApi.hideSubOrder);
/** The body is a form text with the one field `data`. */
export const modifyOrder = (body: string): Promise<ServerResponse> =>
  postText(ServiceApi.updateOrderDetails, body);
