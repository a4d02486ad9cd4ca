/*
 * Renders heroes in two ways: three in one slider, and three sliders with a single hero each. The
 * hero helper fills in what a sample leaves out, and Page gives both sets their section context.
 * The first hero lends its buttons to two of the single ones.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CtaLinkTypes, type HeroData } from '@/api/contentModel';
import { HeroSlider } from '@/components/catalogue/HeroSlider';
import { SectionProvider } from '@/components/contexts/SectionContext';
import { getImageUrl } from './getImageUrl';

const link = { type: CtaLinkTypes.SECTION, name: 'series' };
const description =
  'Eleven mornings on one ridge, and the minute of sun that all of them waited for.';
const long = 'The long road home: how a team that nobody had on their list won everything at last';

/**
 * The data is spread last and replaces defaults whole, not deeply. Hero 6 shows the effect: it
 * passes its own background, so it has to name an image again and loses the bottom gradient. The
 * id also goes into the image address, so hero 2 asks for getImageUrl('sea', 2).
 */
const hero = (heroId: number, scene: string, data: Partial<HeroData>): HeroData => ({
  heroId,
  enabled: true,
  description,
  background: { imageUrl: getImageUrl(scene, heroId), gradientBottom: true },
  ...data,
});

/** Cancels the gallery's padding, because heroes span the whole window. */
const Page = ({ children }: { children: ReactNode }) => (
  <SectionProvider section="gallery" componentId="gallery">
    <View style={{ margin: -16, gap: 16 }}>{children}</View>
  </SectionProvider>
);

const first = hero(1, 'mountains', {
  title: 'The Long Light',
  tagline: 'Documentary,New',
  alignmentVertical: 'BOTTOM',
  primaryButton: { ctaText: 'Watch now', link },
  secondaryButton: { ctaText: 'More from the ridge', link },
});

/**
 * The second and third hero override nothing, so they have only a description and a background,
 * with no title, tagline or buttons.
 */
export const Heroes = () => (
  <Page>
    <HeroSlider heroes={[first, hero(2, 'sea', {}), hero(3, 'city', {})]} />
  </Page>
);

/**
 * Wraps each hero in an array of its own, so that every slider has just one slide. The id is the
 * React key, which is why it must be unique within this list.
 */
export const SingleHeroes = () => (
  <Page>
    {[
      hero(4, 'sea', {
        title: long,
        description: `${description} ${description} ${description} ${description}`,
        tagline: 'Final,Highlights',
        channelLogo: getImageUrl('logo', 'Ostrel One'),
        primaryButton: first.primaryButton,
        secondaryButton: first.secondaryButton,
      }),
      hero(5, 'mountains', {
        title: 'Far Station',
        titleImage: getImageUrl('title', 'Far Station'),
        alignmentHorizontal: 'CENTER',
        textAlignment: 'CENTER',
        tagline: 'Series',
        primaryButton: first.primaryButton,
      }),
      hero(6, 'forest', {
        title: 'Right and up',
        alignmentHorizontal: 'RIGHT',
        alignmentVertical: 'TOP',
        textAlignment: 'RIGHT',
        background: { imageUrl: getImageUrl('forest', 1), gradientLeft: true, gradientTop: true },
      }),
    ].map(data => (
      <HeroSlider key={data.heroId} heroes={[data]} />
    ))}
  </Page>
);
