/*
 * Opens the built harness in a browser page and gives the tests ready-made layouts. The folder is
 * served once for each process that loads this module, and every test gets its own page on that
 * server. Default options are set before the root, so that its first render already uses them.
 */
import type { TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import type { ComponentLayout, Options, RootLayout } from '@/platform/navigation/types';
import { openPage } from '../support/openPage';
import { serveFolder } from '../support/serveFolder';
import type { Harness } from './app/index';

/**
 * Gives a type to the global that evaluate callbacks use. It exists in the browser page, not in
 * the Node process of the tests.
 */
declare global {
  var harness: Harness;
}

export const harnessUrl = serveFolder(process.env.HARNESS_FOLDER ?? 'dist/e2e/navigation');

/**
 * The markup is encoded because characters such as # would cut a data address short.
 */
const svgIcon = (path: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24"><path d="${path}"/></svg>`,
  )}`,
});

const defaultOptions: Options = {
  layout: { backgroundColor: '#12141C' },
  topBar: { drawBehind: true, backButton: { testID: 'BACK' } },
  bottomTabs: { backgroundColor: '#1C2030' },
  bottomTab: { selectedIconColor: '#FF5C60', selectedTextColor: '#FF5C60' },
  sideMenu: { enabled: false },
};

/**
 * Plain data, so it can be passed to evaluate. Props that hold a function have to be built in the
 * browser instead.
 */
export const page = (id: string, passProps = {}, options: Options = {}): ComponentLayout => ({
  component: { name: 'page', id, passProps, options },
});

/** The app's usual root: three tabs beside a side menu. */
export const mainRoot = (): RootLayout => ({
  sideMenu: {
    side: 'left',
    menu: { component: { name: 'menu', id: 'SideMenu' } },
    center: {
      bottomTabs: {
        id: 'BottomTabs',
        children: ['home', 'browse', 'search'].map(id => ({
          stack: {
            children: [page(id, {}, tabOptions)],
            options: { bottomTab: { text: id.toUpperCase(), icon: svgIcon('M4 11l8-7 8 7v9H4z') } },
          },
        })),
      },
    },
  },
});

/**
 * Turns the side menu on for the root pages of the tabs alone. The button id "live" also names its
 * component, as in "home/live".
 */
const tabOptions: Options = {
  sideMenu: { enabled: true },
  topBar: {
    title: { component: { name: 'logo' } },
    leftButtons: [
      {
        id: 'menu',
        icon: svgIcon('M3 5h18v2H3zM3 11h18v2H3zM3 17h18v2H3z'),
        accessibilityLabel: 'Menu',
      },
    ],
    rightButtons: [{ id: 'live', component: { name: 'badge' } }],
  },
};

/**
 * Builds a new usual root for each call unless one is given. The remaining options go to openPage.
 */
export async function openHarness(
  journey: TestContext,
  { root = mainRoot(), ...options }: { root?: RootLayout } & Parameters<typeof openPage>[2] = {},
) {
  const opened = await openPage(journey, await harnessUrl, options);
  await opened.evaluate(
    async ([defaults, layout]) => {
      harness.navigation.setDefaultOptions(defaults);
      await harness.navigation.setRoot(layout);
    },
    [defaultOptions, root] as const,
  );
  return opened;
}

/** Returns and clears the events logged so far. */
export const takeEvents = (opened: Page) => opened.evaluate(() => harness.log.splice(0));
