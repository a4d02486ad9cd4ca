// Tests have no layout: lists take these sizes for measured, and draw what would be in sight.
const window = { x: 0, y: 0, width: 360, height: 900 };

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => window,
  measureFirstChildLayout: () => window,
  measureItemLayout: () => ({ ...window, height: 200 }),
}));
