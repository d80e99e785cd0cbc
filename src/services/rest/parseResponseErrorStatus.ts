import { ResponseStateTypes } from '@/services/rest/ResponseStateTypes';
import { ResponseStatus } from '@/services/rest/ResponseStatus';

export interface ResponseErrorState {
  state: ResponseStateTypes;
  message?: string;
}

export function parseResponseErrorStatus(status: string): ResponseErrorState {
  switch (status) {
    case ResponseStatus.INTERNAL_SERVER_ERROR:
      return { state: ResponseStateTypes.SERVER_ERROR };
    case ResponseStatus.NOT_FOUND:
    case ResponseStatus.BAD_REQUEST:
      return { state: ResponseStateTypes.CLIENT_ERROR };
    default:
      return { state: ResponseStateTypes.UNKNOWN_ERROR, message: '' };
  }
}
