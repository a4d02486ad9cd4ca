import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';
import { getLabel } from '@/services/translations';
import { isAndroid } from '@/services/utilities';
import { coreNavigate } from './navigate';
import { SHOW_MODAL_ANIMATION } from './presets';
import type { ScreenProps } from './screenProps';

/** Opens a URL in the in-app browser or in another app, and resolves to whether it was opened. */
export async function openLink(
  componentId: string,
  props: ScreenProps[typeof Screens.WEB_BROWSER],
  openExternally = false,
) {
  const link = props.link.trim();
  if (!link) return false;

  // Android's web view refuses pages that are not encrypted.
  const opensInApp = !openExternally && link.startsWith(isAndroid() ? 'https' : 'http');
  if (!opensInApp) {
    // Not checked with `canOpenURL` first, because both systems hide most other apps from it.
    return links.open(link).then(() => true, showLinkError);
  }
  coreNavigate({
    componentId,
    screen: Screens.WEB_BROWSER,
    type: 'modal',
    // The query string and fragment can contain secrets.
    title: link.split(/[?#]/, 1)[0],
    passProps: props,
    options: {
      modal: { presentation: 'overCurrentContext' },
      animations: isAndroid() ? SHOW_MODAL_ANIMATION : undefined,
    },
  });
  return true;
}

function showLinkError() {
  const ok = { text: getLabel('ok').toUpperCase() };
  alert(getLabel('openlinkError'), undefined, [ok], { cancelable: true });
  return false;
}
