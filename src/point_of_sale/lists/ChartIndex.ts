/** The charts of the panels. */
export { BarChart } from '@/ui/components/BarChart/BarChart';
export { PieChart } from '@/ui/components/PieChart';
