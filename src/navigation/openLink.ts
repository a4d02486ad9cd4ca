import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';
import { getLabel } from '@/services/translations';
import { isAndroid } from '@/services/utilities';
import { coreNavigate } from './navigate';
import { SHOW_MODAL_ANIMATION } from './presets';
import type { ScreenProps } from './screenProps';

/** Opens an address in the app's own browser or outside. Answers whether somebody took it. */
export async function openLink(
  componentId: string,
  props: ScreenProps[typeof Screens.WEB_BROWSER],
  openExternally = false,
) {
  const link = props.link.trim();
  if (!link) return false;
  const isMail = link.startsWith('mailto');
  if (!isMail && !(await links.canOpen(link))) return refuse();

  // Android's web view refuses pages that are not encrypted.
  const staysInside = !isMail && !openExternally && link.startsWith(isAndroid() ? 'https' : 'http');
  if (!staysInside) {
    return links.open(link).then(() => true, refuse);
  }
  coreNavigate({
    componentId,
    screen: Screens.WEB_BROWSER,
    type: 'modal',
    // What follows can hold a secret.
    title: link.split(/[?#]/, 1)[0],
    passProps: props,
    options: {
      modal: { presentation: 'overCurrentContext' },
      animations: isAndroid() ? SHOW_MODAL_ANIMATION : undefined,
    },
  });
  return true;
}

function refuse() {
  const ok = { text: getLabel('ok').toUpperCase() };
  alert(getLabel('openlinkError'), undefined, [ok], { cancelable: true });
  return false;
}
