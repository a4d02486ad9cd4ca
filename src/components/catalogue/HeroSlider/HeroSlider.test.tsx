/*
 * Checks which texts a hero shows, and in what order, and which heroes the slider leaves out. The
 * cases vary one complete hero through overrides and render it inside the app and section
 * providers.
 */
import { screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { CtaLinkTypes, type HeroData } from '@/api/contentModel';
import { SectionProvider } from '@/components/contexts/SectionContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { renderInApp } from '@/testing/renderInApp';
import { HeroSlider } from '.';

const link = { type: CtaLinkTypes.SECTION, name: 'series' };
/**
 * Has every text part and both buttons but no heroComponentsDisplay, so the first case also shows
 * that parts without a flag are visible.
 */
const hero: HeroData = {
  heroId: 1,
  enabled: true,
  background: { imageUrl: 'https://images.test/1' },
  title: 'Far Station',
  description: 'Six people',
  tagline: 'Series, New',
  primaryButton: { ctaText: 'Watch', link },
  secondaryButton: { ctaText: 'More', link },
};
const DISABLED = 'DISABLED';
const renderSlider = (...heroes: HeroData[]) =>
  renderInApp(
    <SectionProvider section="home" componentId="home">
      <HeroSlider heroes={heroes} />
    </SectionProvider>,
  );

beforeEach(() => {
  // The mock does nothing and never reports a size, so the tests do not depend on loading an
  // image.
  jest.spyOn(Image, 'getSize').mockImplementation();
});

// Each row holds a name, the overrides and the expected texts in render order. The tag line is
// split at the comma without trimming, hence the leading space in ' New'. Switching off
// showPrimaryCta removes both buttons.
test.each<[string, Partial<HeroData>, string[]]>([
  ['every part', {}, ['FAR STATION', 'Six people', 'Series', ' New', 'WATCH', 'MORE']],
  [
    'its title as an image',
    { titleImage: 'https://images.test/2' },
    ['Six people', 'Series', ' New', 'WATCH', 'MORE'],
  ],
  [
    'nothing that is switched off',
    {
      heroComponentsDisplay: {
        showTitle: DISABLED,
        showDescription: DISABLED,
        showPrimaryCta: DISABLED,
      },
    },
    ['Series', ' New'],
  ],
  [
    'no button without a text',
    { tagline: '', primaryButton: { link } },
    ['FAR STATION', 'Six people', 'MORE'],
  ],
])('a hero shows %s', async (_, overrides, texts) => {
  await renderSlider({ ...hero, ...overrides });
  // The pattern matches every text of at least one character, so an extra, missing or reordered
  // text fails the comparison.
  expect(screen.getAllByText(/./).map(text => text.children.join(''))).toEqual(texts);
});

test('only heroes that are enabled and have an image are shown', async () => {
  // The first is hidden by its flag, the second by its missing image URL.
  const hidden = [
    { ...hero, enabled: false },
    { ...hero, background: {} },
  ];
  await renderSlider(...hidden);
  // With nothing to show, only the empty spacer is left. Its height equals the top bar's alone
  // because the status bar adds nothing in this environment.
  expect(screen.toJSON()).toMatchObject({
    props: { style: { height: StyleMetrics.TOP_BAR_HEIGHT } },
    children: null,
  });
});
