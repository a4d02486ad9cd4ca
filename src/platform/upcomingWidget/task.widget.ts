// The entry file imports this, because Android starts the task without opening the app.
import { registerWidgetTaskHandler } from 'react-native-android-widget';
import { renderWidget } from './render.widget';

registerWidgetTaskHandler(async task => {
  if (task.widgetAction !== 'WIDGET_DELETED') task.renderWidget(await renderWidget());
});
