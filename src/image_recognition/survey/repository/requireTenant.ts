import { getCurrentTenant } from '@/image_recognition/survey/repository/getCurrentTenant';

/**
 * Fails when another tenant is logged in now: a request always uses the current account, which
 * would take the survey to the wrong service.
 */
export async function requireTenant(tenant: string): Promise<void> {
  if (tenant.toLowerCase() !== (await getCurrentTenant())) {
    throw new Error('The account has changed');
  }
}
