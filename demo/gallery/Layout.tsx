import { StyleSheet, View } from 'react-native';
import {
  Col,
  CollapsableContainer,
  DividedView,
  Divider,
  Gap,
  Grid,
  LayoutView,
  Row,
  Touchable,
  VerticalDivider,
  VGap,
} from '@/ui/components/ComponentsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText } from '@/ui/typography/TypographyIndex';
import { Sample } from './Sample';
import { Section } from './Section';

export function Layout() {
  return (
    <Section title="Layout">
      <Sample name="Row, Gap">
        <Row align="center">
          <Box />
          <Gap small />
          <Box />
          <Gap large />
          <Box />
        </Row>
      </Sample>
      <Sample name="Col, VGap">
        <Col align="flex-start">
          <Box />
          <VGap small />
          <Box />
        </Col>
      </Sample>
      <Sample name="Grid">
        <Grid col={3} columnGap={Spacing.SMALL} rowGap={Spacing.SMALL} fill>
          <Box />
          <Box />
          <Box />
          <Box />
        </Grid>
      </Sample>
      <Sample name="Divider" style={{ gap: Spacing.SMALL }}>
        <Divider />
        <Divider>Centre</Divider>
        <Divider align="left">Left</Divider>
        <Divider align="right" alignGap={Spacing.LARGE}>
          Right, with a gap
        </Divider>
      </Sample>
      <Sample name="VerticalDivider">
        <Row align="center" style={{ height: Spacing.HUGE }}>
          <BodyText>Left</BodyText>
          <VerticalDivider />
          <BodyText>Right</BodyText>
        </Row>
      </Sample>
      <Sample name="DividedView">
        <DividedView>
          <BodyText>First</BodyText>
          <BodyText>Second</BodyText>
          <BodyText>Third</BodyText>
        </DividedView>
      </Sample>
      <Sample name="CollapsableContainer">
        <CollapsableContainer expanded>
          <BodyText>Grows out of nothing</BodyText>
        </CollapsableContainer>
      </Sample>
      <Sample name="LayoutView">
        <LayoutView style={{ safearea: styles.screen }}>
          <BodyText>Clear of the sides of the screen</BodyText>
        </LayoutView>
      </Sample>
      <Sample name="Touchable">
        <Touchable>
          <BodyText>Dims while it is pressed</BodyText>
        </Touchable>
      </Sample>
    </Section>
  );
}

const Box = () => <View style={styles.box} />;

const styles = StyleSheet.create({
  box: { height: Spacing.HUGE, minWidth: Spacing.HUGE, backgroundColor: Color.BLUE_200 },
  screen: { backgroundColor: Color.BLACK_75 },
});
