import { screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { CtaLinkTypes, type HeroData } from '@/api/contentModel';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { renderInApp } from '@/testing/renderInApp';
import { HeroSlider } from '.';

const link = { type: CtaLinkTypes.SECTION, name: 'series' };
const hero: HeroData = {
  heroId: 1,
  enabled: true,
  background: { imageUrl: 'https://pictures.test/1' },
  title: 'Far Station',
  description: 'Six people',
  tagline: 'Series, New',
  primaryButton: { ctaText: 'Watch', link },
  secondaryButton: { ctaText: 'More', link },
};
const DISABLED = 'DISABLED';
const show = (...heroes: HeroData[]) =>
  renderInApp(<HeroSlider componentId="home" heroes={heroes} />);

beforeEach(() => {
  jest.spyOn(Image, 'getSize').mockImplementation();
});

test.each<[string, Partial<HeroData>, string[]]>([
  ['all that it has', {}, ['FAR STATION', 'Six people', 'Series', ' New', 'WATCH', 'MORE']],
  [
    'its title as a picture',
    { titleImage: 'https://pictures.test/2' },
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
])('a hero shows %s', async (_, differences, texts) => {
  await show({ ...hero, ...differences });
  expect(screen.getAllByText(/./).map(text => text.children.join(''))).toEqual(texts);
});

test('only heroes that are enabled and have a picture are shown', async () => {
  const hidden = [
    { ...hero, enabled: false },
    { ...hero, background: {} },
  ];
  await show(...hidden);
  expect(screen.toJSON()).toMatchObject({
    props: { style: { height: StyleMetrics.TOP_BAR_HEIGHT } },
    children: null,
  });
});
