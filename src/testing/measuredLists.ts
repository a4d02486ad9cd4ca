// Jest has no layout engine, so lists get these sizes and render the items that would be visible.
const window = { x: 0, y: 0, width: 360, height: 900 };

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => window,
  measureFirstChildLayout: () => window,
  measureItemLayout: () => ({ ...window, height: 200 }),
}));
