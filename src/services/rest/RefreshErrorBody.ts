/** How the authentication gateway explains a refusal. */
export interface RefreshErrorBody {
  error?: string;
  error_description?: string;
}
