/**
 * A reply of the classic back end, or the document itself from the content platform. Nothing in it is certain: a
 * failed request gives a record without `status`, an offline one an empty record.
 */
export interface ServerResponse {
  status?: unknown;
  data?: unknown;
  errorMessage?: unknown;
  [field: string]: unknown;
}

/** Whether the classic back end did what it was asked. */
export const isSuccess = (response: ServerResponse | undefined): response is ServerResponse =>
  Number(response?.status) === 200;
