/** The rows below a shop's home. */
export { AddToItineraryButton } from '@/point_of_sale/home/footer/AddToItineraryButton';
export { AnotherDayCheckInRow } from '@/point_of_sale/home/footer/AnotherDayCheckInRow';
export { CheckInRow } from '@/point_of_sale/home/footer/CheckInRow';
export { CurrentPOSCheckInRow } from '@/point_of_sale/home/footer/CurrentPOSCheckInRow';
