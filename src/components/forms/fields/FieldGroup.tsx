import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { TextInput } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';

interface Group {
  inputs: Map<string, TextInput>;
  lastName?: string;
  advanceFrom: (name: string) => void;
}

const Context = createContext<Group | undefined>(undefined);

interface Props {
  /** The names of the text inputs on screen, in order. */
  names: readonly string[];
  onSubmit: () => void;
  children: ReactNode;
}

/** Makes the return key of a text input focus the next one, and submit on the last. */
export function FieldGroup({ names, onSubmit, children }: Props) {
  const [inputs] = useState(() => new Map<string, TextInput>());
  const lastName = names.at(-1);
  const advanceFrom = useStableCallback((name: string) => {
    const next = names.slice(names.indexOf(name) + 1).find(other => inputs.has(other));
    if (next) inputs.get(next)?.focus();
    else onSubmit();
  });
  const group = useMemo(() => ({ inputs, lastName, advanceFrom }), [inputs, lastName, advanceFrom]);
  return <Context value={group}>{children}</Context>;
}

/** The props that connect a text input to its group. */
export function useFieldGroup(name: string) {
  const group = useContext(Context);
  return useMemo(
    () =>
      group && {
        ref(input: TextInput | null) {
          if (input) group.inputs.set(name, input);
          else group.inputs.delete(name);
        },
        returnKeyType: name === group.lastName ? ('go' as const) : ('next' as const),
        // Keeps the keyboard open between fields; react-native-web reads only `blurOnSubmit`.
        submitBehavior: 'submit' as const,
        blurOnSubmit: false,
        onSubmitEditing: () => group.advanceFrom(name),
      },
    [group, name],
  );
}
