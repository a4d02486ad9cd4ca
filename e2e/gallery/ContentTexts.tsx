import { View } from 'react-native';
import { type CallToAction, CtaLinkTypes } from '../../src/api/contentModel';
import { BodyText } from '../../src/components/BodyText';
import { ButtonCTA, CTAButtonTypes } from '../../src/components/ButtonCTA';
import { ButtonRow } from '../../src/components/ButtonRow';
import { ContentAnimation } from '../../src/components/ContentAnimation';
import { ContentDescription } from '../../src/components/ContentDescription';
import { ContentTag } from '../../src/components/ContentTag';

const text =
  'Two sides that have never met in a final, one night under the lights, and a trophy that has not left the coast for eleven years. The whole match, with the voices from both benches. ';
const cta: CallToAction = {
  ctaText: 'See the schedule',
  link: { type: CtaLinkTypes.SECTION, name: 'schedule' },
};
const tagline = ['Final', 'Highlights', 'Harbour City', 'Northfield', 'In 4K', 'With commentary'];

export const ContentTexts = () => (
  <ContentAnimation>
    <ContentDescription
      componentId="gallery"
      tagline={tagline}
      bodyText={text.repeat(3)}
      cta={cta}
    />
    <BodyText>{text}</BodyText>
    <BodyText textType="regular" ellipsise>
      {text}
    </BodyText>
    <View style={{ flexDirection: 'row', marginBottom: 24 }}>
      <ContentTag text="12+" />
      <ContentTag text="A long one" isLast />
    </View>
    <ButtonRow>
      {[CTAButtonTypes.primary, CTAButtonTypes.secondary].map(type => (
        <ButtonCTA
          key={type}
          type={type}
          componentId="gallery"
          data={{ link: cta.link }}
          trackingData={{ name: 'section.cta.primary' }}
        />
      ))}
    </ButtonRow>
  </ContentAnimation>
);
