import { Text, View } from 'react-native';
import { useThemeNew } from '../foundation/styles';
import { Icon, type IconName } from '../Icon/Icon';
import type { TextInputStyles } from './styles';

/** What a field's props say about its label. */
export interface LabelContent {
  title?: string;
  subTitle?: string;
  /** A red mark left of the title, or right of it. */
  require?: boolean | 'right';
  icon?: IconName;
  iconSize?: number;
  iconColor?: string;
  disabled?: boolean;
  errorText?: string;
}

interface LabelProps extends LabelContent {
  styles: TextInputStyles;
  /** A text area's label has no fixed width, and shows the error beside the title. */
  ofTextArea: boolean;
}

/** A field's label: icon, title with the mark of a required field, and second line. */
export function Label({
  title,
  subTitle,
  require,
  icon,
  iconSize = 20,
  iconColor = '#000000',
  disabled,
  errorText,
  styles,
  ofTextArea,
}: LabelProps) {
  const tokens = useThemeNew();
  const greyed = disabled && { color: tokens.text_color_forbidden };
  return (
    <>
      {icon && (
        <Icon
          icon={icon}
          size={iconSize}
          color={iconColor}
          style={{ marginRight: tokens.input_icon_margin_r }}
        />
      )}
      {(title || subTitle) && (
        <View style={[styles.prefixTextWrapper, ofTextArea && { width: 'auto' }]}>
          {title && (
            <View style={{ flexDirection: 'row', alignItems: 'center' }}>
              <View style={styles.titleWrapper}>
                {require && (
                  <Text
                    style={[
                      styles.requireMark,
                      { top: 0 },
                      require === 'right' ? { right: -8 } : { left: -8 },
                    ]}
                  >
                    *
                  </Text>
                )}
                <Text style={[styles.titleStyle, greyed]}>{title}</Text>
              </View>
              {ofTextArea && errorText && (
                <Text style={[styles.errorTextStyle, { marginTop: 0, marginLeft: 12 }]}>{errorText}</Text>
              )}
            </View>
          )}
          {subTitle && !ofTextArea && <Text style={[styles.subTitleStyle, greyed]}>{subTitle}</Text>}
        </View>
      )}
    </>
  );
}
