export { Card } from '@/ui/components/cards/Card';
export { CardAccordion } from '@/ui/components/cards/CardAccordion';
export { CardBody } from '@/ui/components/cards/CardParts';
export { CardFooter } from '@/ui/components/cards/CardParts';
export { CardHeader } from '@/ui/components/cards/CardParts';
export { CardHighlightedRow } from '@/ui/components/cards/CardParts';
