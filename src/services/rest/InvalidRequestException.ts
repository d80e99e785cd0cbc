import type { RefreshErrorBody } from '@/services/rest/RefreshErrorBody';

/** The authentication gateway refused the refresh for another reason than the refresh token. */
export class InvalidRequestException extends Error {
  override readonly name = 'InvalidRequestException';

  constructor(readonly invalidRequestError: RefreshErrorBody) {
    super(
      `Invalid Request error: ${invalidRequestError.error} - ${invalidRequestError.error_description}`,
    );
  }
}
