import { brands } from '../../backend/realms/brands';

/** One element that violates one of axe's rules. */
export interface Finding {
  rule: string;
  description: string;
  /** The element's `aria-label`. */
  name: string;
  /** Its visible texts, without right-to-left marks. */
  lines: string[];
  color?: string;
  background?: string;
  opacity?: string;
  /** The nearest role, the element's own or an ancestor's. */
  control?: string | null;
}

const ERROR_COLOR = '#ff0d0e';
const PRIMARY_COLORS = Object.values(brands).map(({ primary }) => primary.toLowerCase());

const says = ({ lines }: Finding, text: RegExp) => text.test(lines.join(' '));
/** A primary colour that is dark enough behind white text is too dark as text on the background. */
const isPrimary = ({ color = '' }: Finding) => PRIMARY_COLORS.includes(color);

/** The colours that the product's design prescribes, although their contrast is below 4.5. */
const PRESCRIBED_COLORS: Record<string, (finding: Finding) => boolean> = {
  'the selected tab': it => isPrimary(it) && it.control === 'tab',
  'a link in an article': it => isPrimary(it) && it.control === 'link',
  "a video's state": it => isPrimary(it) && says(it, /^(LIVE NOW|UPCOMING|WATCHING NOW)$/),
  "an athlete's weight class": it => isPrimary(it) && says(it, /WEIGHT$/),
  'a live badge': it => [it.color, it.background].includes(ERROR_COLOR) && says(it, /^LIVE\b/),
  // Whether one is on air depends on the time of day.
  "a live programme's age rating": it =>
    it.color === '#ffffff' && it.control === 'button' && says(it, /^\d{1,2}$/),
  "a menu's destructive choice": it => it.color === ERROR_COLOR && it.control === 'menuitem',
  "the side menu's lesser entries": it => it.color === '#7e7e7e' && it.background === '#ffffff',
  "the rating prompt's negative choice": it => it.color === '#888888' && says(it, /^IT'S OKAY$/),
  "a bar statistic's attempts": it => it.opacity === '0.4' && says(it, /^\d+\/\d+$/),
};

/**
 * axe wants all of a control's texts in its name, in their order. For a card or a table row, that
 * would replace "Title, 6m 37s" with badges, bare figures and a whole description. Voice control
 * only needs the name to contain what a user would call it: its title, or else all of its figures.
 */
function isNamedAfterItsTitle({ name, lines }: Finding) {
  const inName = lines.filter(line => name.toLowerCase().includes(line.toLowerCase()));
  return (
    lines.length > 1 &&
    (inName.length === lines.length || inName.some(line => /\p{L}{3}/u.test(line)))
  );
}

export function isAccepted(finding: Finding) {
  if (finding.rule === 'label-content-name-mismatch') return isNamedAfterItsTitle(finding);
  return (
    finding.rule === 'color-contrast' &&
    Object.values(PRESCRIBED_COLORS).some(matches => matches(finding))
  );
}
