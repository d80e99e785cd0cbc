import { getCurrentTenant } from '@/image_recognition/survey/repository/getCurrentTenant';

/**
 * Fails when somebody of another tenant has logged in: each request goes out with the account of its
 * moment, and theirs would take the survey to the wrong service.
 */
export async function requireTenant(tenant: string): Promise<void> {
  if (tenant.toLowerCase() !== (await getCurrentTenant())) {
    throw new Error('The account has changed');
  }
}
