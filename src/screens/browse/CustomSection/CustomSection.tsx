import { SectionWithBuckets } from '@/components/catalogue/SectionWithBuckets';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';

type Props = ScreenComponentProps<typeof Screens.CUSTOM_SECTION>;

export const CustomSection = withScreenWrapper(
  ({ componentId, section }: Props) => (
    <SectionWithBuckets
      // A link may give the tab that shows it another section.
      key={section}
      componentId={componentId}
      componentName={Screens.CUSTOM_SECTION}
      section={section}
    />
  ),
  { enableEdgeSwipe: true, showDeviceManager: true },
);
