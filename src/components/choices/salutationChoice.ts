import { useState } from 'react';
import type { CommonObject } from '@/base/options';
import { useHiddenKeyboard } from '@/components/sheets/useHiddenKeyboard';

export interface SalutationChoiceProps {
  salutationIds: readonly CommonObject[];
  /** The person's record. */
  sInfo?: { salutationValue?: string };
  updateSalutation: (salutation: CommonObject) => void;
  /** Opens and closes the list. */
  showSalutationMenu: (isShown: boolean) => void;
  showSalutation: boolean;
}

/** The chosen text, which follows a tap at once and otherwise the person's record, and what a tap does. */
export const useSalutationChoice = ({
  sInfo,
  updateSalutation,
  showSalutationMenu,
  showSalutation,
}: SalutationChoiceProps) => {
  const [choice, setChoice] = useState({ sInfo, value: sInfo?.salutationValue });
  if (choice.sInfo !== sInfo) setChoice({ sInfo, value: sInfo?.salutationValue });
  useHiddenKeyboard(showSalutation);

  const choose = (salutation: CommonObject) => {
    setChoice({ sInfo, value: salutation.value });
    updateSalutation(salutation);
    showSalutationMenu(false);
  };
  return [choice.value, choose] as const;
};
