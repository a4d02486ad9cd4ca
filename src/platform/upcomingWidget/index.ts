/*
 * Saves new events or labels for the widget and then has it redrawn. Both port methods return at
 * once, and a failure goes to the crash reporter instead of the caller.
 */
import { crashReporter } from '@/platform/crashReporter';
import { vendorModule } from '@/platform/vendorModule';
import { saveEvents, saveLocalisation } from './content';
import type { UpcomingWidgetPort } from './types';

const widget = vendorModule(() => import('./render.widget'));

async function update(save: () => Promise<void>) {
  try {
    const { updateWidgets } = await widget.load();
    // The build has no widget.
    if (!updateWidgets) return;
    // The redraw reads from storage, so saving has to finish first.
    await save();
    await updateWidgets();
  } catch (error) {
    crashReporter.captureException(error);
  }
}

export const upcomingWidget: UpcomingWidgetPort = {
  setUpcomingEvents: events => update(() => saveEvents(events)),
  setLocalisation: localisation => update(() => saveLocalisation(localisation)),
};
