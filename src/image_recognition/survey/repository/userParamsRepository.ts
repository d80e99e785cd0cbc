import { getRealm } from '@/database/getRealm';
import { SchemasNames, type UserParamsRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { getTenant } from '@/image_recognition/state/records/getTenant';

const { IMAGE_RECOGNITION_USER_PARAMS } = SchemasNames;

/** The parameters that are stored for the promoter. */
export async function getUserParams(
  tenantName: string,
  userName: string,
): Promise<UserParamsRecord | null> {
  try {
    const realm = await getRealm();
    const key = `${getTenant(tenantName)}-${userName}`;
    const stored = realm.objectForPrimaryKey(IMAGE_RECOGNITION_USER_PARAMS, key);
    if (!stored) log('getUserParams - UserParams not found');
    return stored;
  } catch (error) {
    logFailure('getUserParams', { tenant: tenantName, userName }, error);
    return null;
  }
}

export interface NewUserParams extends Partial<Omit<UserParamsRecord, 'id'>> {
  /** The tenant's host name; `getUserParams` takes the tenant's short name. */
  tenant: string;
  userName: string;
}

/** Replaces what is stored for the promoter; fields that are not given are removed. */
export async function deleteAndCreateUserParams(params: NewUserParams): Promise<void> {
  const { tenant, userName, ...fields } = params;
  const id = `${tenant}-${userName}`;
  try {
    const realm = await getRealm();
    realm.write(() => {
      const stored = realm.objectForPrimaryKey(IMAGE_RECOGNITION_USER_PARAMS, id);
      if (stored) {
        log(`[Deleting old userParams] ${stringifyForLog(stored)}`);
        realm.delete(IMAGE_RECOGNITION_USER_PARAMS, id);
      }
      log(`[Creating new userParams] ${stringifyForLog(fields)}`);
      realm.create(IMAGE_RECOGNITION_USER_PARAMS, { ...fields, id });
    });
  } catch (error) {
    logFailure('createOrUpdateUserParams', params, error);
  }
}

const log = auditLog(LoggerModules.IR_REPOSITORY);

const logFailure = (
  operation: string,
  { tenant, userName }: Pick<NewUserParams, 'tenant' | 'userName'>,
  error: unknown,
) =>
  log.error(
    `Error on ${operation} - tenant: ${tenant} userName: ${userName} - ${stringifyForLog(error)}`,
  );
