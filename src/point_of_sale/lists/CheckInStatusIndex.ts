/** The rules, one set for each system, by which a shop's check-in status is found. */
export { getCheckInStatusAndroidUseCase } from '@/point_of_sale/home/checkIn/getCheckInStatusAndroidUseCase';
export { getCheckInStatusIosUseCase } from '@/point_of_sale/home/checkIn/getCheckInStatusIosUseCase';
