import { Pressable, StyleSheet, View } from 'react-native';

import { Separator, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { HangingScrollView } from '@/platform/hanging-list';

export interface Suggestion {
  place_id: string;
  description: string;
}

interface SuggestionListProps {
  suggestions: Suggestion[];
  onChoose: (suggestion: Suggestion) => void;
  testID?: string;
}

/** Hangs below the field that it completes. */
export const SuggestionList = ({ suggestions, onChoose, testID }: SuggestionListProps) => {
  const styles = useStyles();
  return (
    <HangingScrollView testID={testID} keyboardShouldPersistTaps="handled" style={styles.list}>
      {suggestions.map((suggestion, index) => (
        <View key={suggestion.place_id}>
          {index > 0 && <Separator />}
          <Pressable
            accessibilityRole="button"
            onPress={() => onChoose(suggestion)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Typography numberOfLines={2}>{suggestion.description}</Typography>
          </Pressable>
        </View>
      ))}
    </HangingScrollView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    list: {
      position: 'absolute',
      top: '100%',
      start: 0,
      end: 0,
      maxHeight: 300,
      marginTop: theme.spacingXXS,
      borderWidth: 1,
      borderColor: theme.color3,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.color1,
    },
    row: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: theme.spacingXS,
      paddingVertical: theme.spacingXXS,
    },
    pressed: { backgroundColor: theme.color2 },
  }),
);
