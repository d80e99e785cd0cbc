export { Card } from '@/ui/components/cards/Card';
export { CardAccordion } from '@/ui/components/cards/CardAccordion';
export { CardBody } from '@/ui/components/cards/CardBody';
export { CardFooter } from '@/ui/components/cards/CardFooter';
export { CardHeader } from '@/ui/components/cards/CardHeader';
export { CardHighlightedRow } from '@/ui/components/cards/CardHighlightedRow';
