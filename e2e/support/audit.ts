import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { en_US } from '@/services/translations/en_US';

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
  const violations = await app.evaluate(async () => {
    const pageAxe: typeof axe = Reflect.get(window, 'axe');
    // Framed pages are other sites' content.
    const results = await pageAxe.run({ iframes: false, resultTypes: ['violations'] });
    return results.violations;
  });
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
  );
}
