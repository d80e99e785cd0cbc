/** How a shop stands to the user's check-in, by each system's rules. */
export { getCheckInStatusAndroidUseCase } from '@/point_of_sale/home/checkIn/getCheckInStatusAndroidUseCase';
export { getCheckInStatusIosUseCase } from '@/point_of_sale/home/checkIn/getCheckInStatusIosUseCase';
