/*
 * Runs a legacy form from loading to submission. The outer component waits for the stored form,
 * and the inner one joins the hooks for values, sections and submission and connects them to the
 * fields, the dots and the button. A change goes into the field values, the main button or the
 * return key moves to the next section, and on the last one it submits. Login, password reset and
 * registration share this path and differ by their props.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { getProvidersInfo } from '@/auth/legacy';
import { useRealm } from '@/components/contexts/RealmContext';
import { AuthHeader, MainButton } from '@/components/forms/frame';
import { getPartitionTitle } from '@/components/forms/PartitionSelect';
import { StepDots } from '@/components/forms/StepDots';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { Loader } from '@/components/ui/Loader';
import { TestIDs } from '@/config/testIDs';
import { NavigationWrapper } from '@/navigation';
import { getLabel } from '@/services/translations';
import { toggle } from '@/utils/toggle';
import { BackLink } from '../BackLink';
import { Form } from './Form';
import { styles } from './styles';
import type { FormOptions, LoadedForm } from './types';
import { useFieldValues } from './useFieldValues';
import { useSections } from './useSections';
import { useStoredForm } from './useStoredForm';
import { useSubmit } from './useSubmit';

interface Props extends FormOptions {
  /** The text of the last section's button. */
  buttonText: string;
  /** The form links a social account, so there is no provider list to go back to. */
  isAccountLink?: boolean;
}

/** Creates a login, password reset or registration form, and leads through its sections. */
export function FormContainer(props: Props) {
  const { form, isStored, hasFailed } = useStoredForm(props);
  // The inner component mounts once a form exists, so its hooks can rely on one.
  if (form) return <FormSections {...props} form={form} isStored={isStored} />;
  // After a failed load the loader would spin forever, so nothing is drawn.
  if (hasFailed) return null;
  return (
    <View style={styles.loader}>
      <Loader />
    </View>
  );
}

function FormSections({
  form,
  isStored,
  ...props
}: Props & { form: LoadedForm; isStored: boolean }) {
  const { componentId, isRegister = false } = props;
  const { multipleProviders } = getProvidersInfo(useRealm().authenticationProviders);
  const { values, setValue } = useFieldValues(form, isStored);
  const sections = useSections(form, isStored, props.onSectionNavigate);
  // Comes after useSections because submission needs its checkSection.
  const { submitForm, isWaiting } = useSubmit(props, isStored, sections.checkSection);
  const { currentSection, partition, goToSection } = sections;
  const { totalSections } = form.config;

  // Using >= also treats a form with no sections as being on its last one, so the button submits.
  const isLastSection = currentSection >= totalSections;
  // False outside partition sections, as partition is undefined there.
  const isSingleChoice = partition !== undefined && partition.maxOptions <= 1;
  // In the first section, back means the provider list. That exists with several providers, and
  // not while registering or linking an account.
  const canGoBack =
    currentSection > 1 || (multipleProviders && !isRegister && !props.isAccountLink);

  const handleChange = useStableCallback((value: string, fieldName: string) => {
    // Ordinary fields store the plain text. The partition field stores a list, so it takes the
    // path below.
    if (fieldName !== partition?.mappingKey) return setValue(fieldName, value);
    // A single choice replaces the list. For multiple choices the old value is first made into a
    // list: undefined gives [], 'a' gives ['a'], and ['a', 'b'] stays as it is.
    setValue(fieldName, isSingleChoice ? [value] : toggle([values[fieldName] ?? []].flat(), value));
    // Scheduled after the value is set, so the choice is in place when the section moves on.
    if (isSingleChoice) sections.scheduleNextSection();
  });
  // From section 3 this goes to section 2. From section 1 it leaves the screen.
  const handleBackPress = useStableCallback(() =>
    currentSection > 1 ? goToSection(currentSection - 1) : NavigationWrapper.pop(componentId),
  );
  // The button and the return key share this handler, so both follow the same rule.
  const handleContinue = useStableCallback(isLastSection ? submitForm : sections.goToNextSection);

  // The button shows as loading while a submission runs or waits, and also while a registration
  // form isn't stored yet. An optional single choice keeps its button, because that is how the
  // user skips it.
  return (
    <View>
      {canGoBack && <BackLink iconSize={16} onPress={handleBackPress} />}
      <FormPagination
        currentSection={currentSection}
        totalSections={totalSections}
        goToSection={goToSection}
      />
      {isRegister && (
        <AuthHeader
          title={partition ? getPartitionTitle(partition) : getLabel('signUp')}
          titleTestID={TestIDs.SIGN_UP_HEADER_TITLE}
        />
      )}
      <Form
        form={form}
        currentSection={currentSection}
        fieldValues={values}
        isRegister={isRegister}
        onChange={handleChange}
        onSubmit={handleContinue}
      />
      {/* A required single choice moves on by itself. */}
      {(!isSingleChoice || partition.minOptions === 0) && (
        <SubmitButton
          buttonText={props.buttonText}
          isLastSection={isLastSection}
          isPartitionSection={partition !== undefined}
          isSkippable={sections.isSkippable}
          isSubmitting={form.isSubmitting || isWaiting || (isRegister && !isStored)}
          disabled={sections.needToSelectPartition}
          onPress={handleContinue}
        />
      )}
    </View>
  );
}

interface FormPaginationProps {
  /**
   * Counts from 1, whereas the dots count from 0.
   */
  currentSection: number;
  totalSections: number;
  goToSection: (sectionNumber: number) => void;
}

/** The dots lead at most one section ahead, and nowhere from the last section. */
const FormPagination = memo(function FormPagination({
  currentSection,
  totalSections,
  goToSection,
}: FormPaginationProps) {
  // In section 2 of 4 the active dot is index 1, and indexes 0 to 2 respond, which are sections 1
  // to 3. Pressing index 2 calls goToSection(3).
  return (
    <StepDots
      count={totalSections}
      activeIndex={currentSection - 1}
      firstTestIndex={1}
      isEnabled={index => currentSection < totalSections && index <= currentSection}
      onPress={index => goToSection(index + 1)}
    />
  );
});

interface SubmitButtonProps {
  /** The text on the last section. */
  buttonText: string;
  /**
   * Decides between the next label and the caller's text, but just when neither skip nor continue
   * applies.
   */
  isLastSection: boolean;
  isPartitionSection: boolean;
  isSkippable: boolean;
  isSubmitting: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The first match wins, so the order is the priority.
 */
function getButtonDetails({
  buttonText,
  isLastSection,
  isPartitionSection,
  isSkippable,
}: SubmitButtonProps) {
  // Comes first, so an optional section says skip even if it is the last.
  if (isSkippable) return { text: getLabel('skip'), testID: TestIDs.SKIP_BUTTON };
  // A partition section keeps this label in last place too, although pressing it then submits.
  if (isPartitionSection) return { text: getLabel('continue'), testID: TestIDs.CONTINUE_BUTTON };
  if (!isLastSection) return { text: getLabel('next'), testID: TestIDs.NEXT_BUTTON };
  return { text: buttonText, testID: TestIDs.SUBMIT_BUTTON };
}

const SubmitButton = memo(function SubmitButton(props: SubmitButtonProps) {
  // A skippable section gets the secondary style, which sets it apart from a button that moves on
  // with an answer.
  return (
    <MainButton
      {...getButtonDetails(props)}
      secondary={props.isSkippable}
      disabled={props.disabled}
      loading={props.isSubmitting}
      onPress={props.onPress}
    />
  );
});
