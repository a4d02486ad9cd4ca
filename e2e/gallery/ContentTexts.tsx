/*
 * Renders the text parts of a content page inside one animation wrapper: a description with
 * tagline and call to action, body text in two forms, tags, and a row of call-to-action buttons.
 * They draw on the same sample text and link, so a change to either constant shows in several
 * places.
 */
import { View } from 'react-native';
import { type CtaData, CtaLinkTypes } from '@/api/contentModel';
import { ButtonCTA, CTAButtonTypes } from '@/components/catalogue/ButtonCTA';
import { ContentDescription } from '@/components/catalogue/ContentDescription';
import { ContentTag } from '@/components/catalogue/ContentTag';
import { BodyText } from '@/components/ui/BodyText';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { ContentAnimation } from '@/components/ui/ContentAnimation';

/**
 * Ends in a space because the description repeats it three times, and the copies would otherwise
 * run into each other.
 */
const text =
  'Two sides that have never met in a final, one night under the lights, and a trophy that has not left the coast for eleven years. The whole match, with the voices from both benches. ';
/**
 * The description gets this whole object, while the buttons in the row take only its link and so
 * receive no caption from it.
 */
const cta: CtaData = {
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
