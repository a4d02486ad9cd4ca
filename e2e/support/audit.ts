import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { en_US } from '@/services/translations/en_US';
import { type Finding, isAccepted } from './acceptedFindings';

/** A key of one word, such as "live", cannot be told from a text. */
const LABEL_KEYS = new Set(Object.keys(en_US).filter(key => /^[a-z].*[A-Z_]/.test(key)));
const MISSING_LABEL = /__##.*?##__/;

/** The missing labels and the serious accessibility violations of what the page shows. */
export async function audit(app: Page) {
  return [...(await findMissingLabels(app)), ...(await findViolations(app))];
}

async function findMissingLabels(app: Page) {
  const texts = await app.evaluate(() =>
    Array.from(document.querySelectorAll('body :not(script, style)'), element => [
      ...Array.from(element.childNodes, node => (node instanceof Text ? node.data : '')),
      ...['aria-label', 'aria-valuetext', 'alt', 'placeholder', 'title'].map(
        name => element.getAttribute(name) ?? '',
      ),
    ])
      .flat()
      .filter(Boolean),
  );
  return [...new Set(texts)]
    .filter(text => MISSING_LABEL.test(text) || text.split(/\W+/).some(it => LABEL_KEYS.has(it)))
    .map(text => `missing label: ${text}`);
}

async function findViolations(app: Page) {
  if (!(await app.evaluate(() => 'axe' in window))) await app.evaluate(axe.source);
  const findings = await app.evaluate(async (): Promise<Finding[]> => {
    const pageAxe: typeof axe = Reflect.get(window, 'axe');
    const { violations, incomplete } = await pageAxe.run(
      { exclude: '[inert]' },
      {
        // This rule is slow, and its findings are only moderate.
        rules: { region: { enabled: false } },
        // Framed pages are other sites' content.
        iframes: false,
        resultTypes: ['violations', 'incomplete'],
        elementRef: true,
        selectors: false,
      },
    );
    // Where one layer covers another, axe leaves it open whether hidden controls take the focus.
    const focusable = incomplete.filter(({ id }) => id === 'aria-hidden-focus');
    return [...violations, ...focusable].flatMap(({ id, nodes }) =>
      nodes
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .map(({ element, html, failureSummary, any: [check] }) => ({
          rule: id,
          description: `${id}: ${html} ${element?.textContent.slice(0, 80)}\n${failureSummary}`,
          name: element?.ariaLabel ?? '',
          // biome-ignore lint/performance/useDomNodeTextContent: only rendered text has line breaks
          lines: element?.innerText.match(/[^\n\u200F]+/g) ?? [],
          color: check?.data?.fgColor,
          background: check?.data?.bgColor,
          opacity: element && getComputedStyle(element).opacity,
          control: element?.closest('[role]')?.role,
        })),
    );
  });
  return findings.filter(finding => !isAccepted(finding)).map(({ description }) => description);
}
