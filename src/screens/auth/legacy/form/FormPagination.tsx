import { memo } from 'react';
import { StepDots } from '@/components/forms/StepDots';

interface Props {
  currentSection: number;
  totalSections: number;
  goToSection: (sectionNumber: number) => void;
}

/** The dots lead at most one section ahead, and nowhere from the last section. */
export const FormPagination = memo(function FormPagination({
  currentSection,
  totalSections,
  goToSection,
}: Props) {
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
