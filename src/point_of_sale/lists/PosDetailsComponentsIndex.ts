/** The components of a shop's home screen. */
export { CheckoutButton } from '@/point_of_sale/home/footer/CheckoutButton';
export { DashboardButton } from '@/point_of_sale/home/buttons/DashboardButton';
export { DashboardButtonsView } from '@/point_of_sale/home/buttons/DashboardButtonsView';
export { DashboardRow } from '@/point_of_sale/home/cards/DashboardRow';
export { EmptyDataCard } from '@/point_of_sale/home/cards/EmptyDataCard';
export { Footer } from '@/point_of_sale/home/footer/Footer';
export { Header } from '@/point_of_sale/home/Header';
export { JustifiedPosWarning } from '@/point_of_sale/home/JustifiedPosWarning';
export { NoConnectionCard } from '@/point_of_sale/home/cards/NoConnectionCard';
export { POSDataList } from '@/point_of_sale/home/POSDataList';
export { POSTab } from '@/point_of_sale/home/POSTab';
export { ReportButton } from '@/point_of_sale/home/footer/ReportButton';
export { TaskButton } from '@/point_of_sale/home/footer/TaskButton';
export { UpdateInProgressCard } from '@/point_of_sale/home/cards/UpdateInProgressCard';
export { VisitsCard } from '@/point_of_sale/home/visits/VisitsCard';
