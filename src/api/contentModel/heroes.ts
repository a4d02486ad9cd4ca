import type { HeroDisplayMode, HorizontalAlignment, VerticalAlignment } from './enumerations';
import type { ContentId, CtaData, RowTypeData } from './types';

/** A promotional slide above the rows of a section. */
export interface HeroData {
  heroId?: ContentId;
  enabled?: boolean;
  background?: RowTypeData['background'];
  title?: string;
  /** The URL of an image of the title. */
  titleImage?: string;
  channelLogo?: string;
  description?: string;
  /** Tags, separated by commas. */
  tagline?: string;
  alignmentHorizontal?: HorizontalAlignment;
  alignmentVertical?: VerticalAlignment;
  textAlignment?: HorizontalAlignment;
  heroComponentsDisplay?: {
    showTitle?: HeroDisplayMode;
    showDescription?: HeroDisplayMode;
    showPrimaryCta?: HeroDisplayMode;
  };
  primaryButton?: CtaData;
  secondaryButton?: CtaData;
}
