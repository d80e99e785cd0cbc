import type {
  CheckInStatus,
  CheckInStatusRequest,
} from '@/point_of_sale/home/checkIn/CheckInStatus';
import { isDateBeforeToday } from '@/services/dates/compareDateWithToday';
import { CheckIn } from '@/services/host/CheckIn';

const NO_RIGHTS = { enableCheckIn: false, enableJustifyAbsence: false, showJustifyAbsence: false };

/** Android's host knows the itinerary and decides the status itself. */
export async function getCheckInStatusAndroidUseCase({
  posId,
  itineraryDateISO8601,
  showJustifyAbsence,
}: CheckInStatusRequest): Promise<CheckInStatus> {
  const allRights = { enableCheckIn: true, enableJustifyAbsence: true, showJustifyAbsence };

  switch (await CheckIn.getItineraryState(posId, itineraryDateISO8601)) {
    case 'OFF_ITINERARY':
      return { kind: 'offItinerary' };
    case 'JUSTIFIED_ABSCENCE':
      return { kind: 'justifiedAbsence', ...NO_RIGHTS };
    case 'REMOVED_FROM_ITINERARY':
      return { kind: 'removedFromItinerary', ...NO_RIGHTS };
    case 'ITINERARY_FOR_DIFFERENTE_DATE':
      return {
        kind: 'anotherDay',
        enableCheckIn: false,
        enableJustifyAbsence: await isDateBeforeToday(itineraryDateISO8601),
        showJustifyAbsence,
      };
    case 'ALLOWED':
      return { kind: 'allowed', ...allRights };
    case 'CURRENT_CHECK_IN':
      return { kind: 'currentPos' };
    case 'SHOULD_DO_AUTOMATIC_CHECK_OUT':
      return { kind: 'anotherPosAutomaticCheckOutEnabled', ...NO_RIGHTS };
    case 'OPENED_CHECK_IN_DIFFERENT_CURRENT_AUTO_CHECK_OUT_DISABLED':
      return { kind: 'anotherPosAutomaticCheckOutDisabled', ...allRights };
    case 'OPENED_CHECK_IN_DIFFERENT_CURRENT':
      return { kind: 'anotherPos', ...allRights };
    default:
      return { kind: 'loading' };
  }
}
