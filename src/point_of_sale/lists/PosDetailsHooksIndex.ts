/** Hooks that read a shop's data and check-in from the host. */
export { useAddressInfo } from '@/point_of_sale/home/state/useAddressInfo';
export { useCheckIn } from '@/point_of_sale/home/checkIn/useCheckIn';
export { useCheckInPos } from '@/point_of_sale/home/state/useCheckInPos';
export { useHeaderInfo } from '@/point_of_sale/home/state/useHeaderInfo';
export { usePOSData } from '@/point_of_sale/home/state/usePOSData';
export { useTaskButton } from '@/point_of_sale/home/state/useTaskButton';
