import { useState } from 'react';
import { CardFooterButton } from '@/ui/components/buttons/ButtonsIndex';
import {
  Card,
  CardAccordion,
  CardBody,
  CardFooter,
  CardHeader,
  CardHighlightedRow,
} from '@/ui/components/cards/CardsIndex';
import { Touchable } from '@/ui/components/ComponentsIndex';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';
import { Sample } from './Sample';
import { Section } from './Section';

export function Cards() {
  return (
    <Section title="Cards">
      <Sample name="Card, CardHeader, CardBody, CardFooterButton">
        <Card>
          <CardHeader>
            <SubtitleSmallText>Mercado Azul</SubtitleSmallText>
          </CardHeader>
          <CardBody>
            <BodyText>Avenida Paulista, 1500</BodyText>
          </CardBody>
          <CardFooterButton label="See details" />
        </Card>
      </Sample>
      <Sample name="CardHighlightedRow, CardFooter">
        <Card>
          <CardHighlightedRow>
            <BodyText>Tasks</BodyText>
            <BodyText>2 of 5</BodyText>
          </CardHighlightedRow>
          <CardFooter>
            <BodyText>Two tasks are due today.</BodyText>
          </CardFooter>
        </Card>
      </Sample>
      <Sample name="CardAccordion, below">
        <Accordion variant="footer" isOpenAtFirst />
      </Sample>
      <Sample name="CardAccordion, above">
        <Accordion variant="header" />
      </Sample>
      <Sample name="CardAccordion, disabled">
        <Card>
          <CardAccordion label="No criteria" disabled />
        </Card>
      </Sample>
    </Section>
  );
}

interface AccordionProps {
  variant: 'header' | 'footer';
  isOpenAtFirst?: boolean;
}

function Accordion({ variant, isOpenAtFirst = false }: AccordionProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <Touchable onPress={() => setIsOpen(!isOpen)}>
      <Card>
        <CardAccordion variant={variant} label="Criteria" isOpen={isOpen}>
          <CardBody>
            <BodyText>Three facings at eye level</BodyText>
          </CardBody>
        </CardAccordion>
      </Card>
    </Touchable>
  );
}
