import { StyleSheet } from 'react-native';

const inputStyles = StyleSheet.create({ input: { paddingHorizontal: 10, paddingVertical: 16 } });

/** What the check-in's text fields have in common. */
export const getCheckInInputProps = (name: string) =>
  ({
    name,
    marginTop: 5,
    containerStyle: inputStyles.input,
    borderRadius: 8,
    variant: 'alternative',
    showClearButton: false,
  }) as const;
