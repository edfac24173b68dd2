/*
 * Sorts the entries of one flattened style by two fixed lists of names, so that a caller can pass
 * a single style for both elements. The lists share no name, so an entry lands in at most one
 * part, and a name in neither list, such as gap, is dropped silently. A new style property
 * therefore has to be added to one of the lists before it takes effect.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/**
 * Splitting at runs of white space swallows the line breaks and indentation. The text has to start
 * and end with a name, or an empty string would join the set.
 */
const viewKeys = new Set(
  `alignItems alignSelf backfaceVisibility backgroundColor borderBottomColor borderBottomEndRadius
  borderBottomLeftRadius borderBottomRightRadius borderBottomStartRadius borderBottomWidth borderColor borderEndColor
  borderEndWidth borderLeftColor borderLeftWidth borderRadius borderRightColor borderRightWidth borderStartColor
  borderStartWidth borderStyle borderTopColor borderTopEndRadius borderTopLeftRadius borderTopRightRadius
  borderTopStartRadius borderTopWidth borderWidth bottom display elevation end flex flexBasis flexDirection flexGrow
  flexShrink flexWrap height justifyContent left margin marginBottom marginEnd marginHorizontal marginLeft marginRight
  marginStart marginTop marginVertical maxHeight maxWidth minHeight minWidth opacity overflow padding paddingBottom
  paddingEnd paddingHorizontal paddingLeft paddingRight paddingStart paddingTop paddingVertical position right
  shadowColor shadowOffset shadowOpacity shadowRadius start top transform width zIndex`.split(/\s+/),
);

const textKeys = new Set(
  `color fontFamily fontSize fontStyle fontWeight fontVariant letterSpacing lineHeight textAlign textAlignVertical
  textDecorationColor textDecorationLine textDecorationStyle textShadowColor textShadowOffset textShadowRadius
  textTransform writingDirection`.split(/\s+/),
);

/** Splits a button's style into the part for its frame and the part for its title. */
export function separateButtonStyles(style?: StyleProp<ViewStyle & TextStyle>): {
  viewStyle?: ViewStyle;
  textStyle?: TextStyle;
} {
  // Flattening merges nested arrays, later values winning, and a missing style becomes an empty
  // object.
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const part = (keys: Set<string>) => {
    const own = entries.filter(([key]) => keys.has(key));
    return own.length > 0 ? Object.fromEntries(own) : undefined;
  };
  return { viewStyle: part(viewKeys), textStyle: part(textKeys) };
}
