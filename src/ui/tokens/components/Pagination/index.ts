export { Pagination } from '@/ui/tokens/components/Pagination/Pagination';
