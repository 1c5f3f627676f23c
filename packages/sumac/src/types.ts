// The types that callers name, the same for both releases.
export type { ButtonProps } from './Button/Button';
export type { CheckboxProps } from './Checkbox/Checkbox';
export type { CheckboxGroupHandle, CheckboxGroupProps } from './Checkbox/CheckboxGroup';
export type { DatePickerMode, DatePickerProps } from './DatePicker/DatePicker';
export type { StyleOverrides } from './foundation/styles';
export type { IconName, IconProps } from './Icon/Icon';
export type { ImageProps } from './Image/Image';
export type { LoadingProps } from './Loading/Loading';
export type { PickerItem, PickerProps, PickerValue } from './Picker/Picker';
export type { RadioProps } from './Radio/Radio';
export type { RadioGroupProps } from './Radio/RadioGroup';
export type { SearchBarProps } from './SearchBar/SearchBar';
export type { StepperProps } from './Stepper/Stepper';
export type { SwitchProps } from './Switch/Switch';
export type { TextInputProps } from './TextInput/TextInput';
export type { UploaderFile, UploaderProps } from './Uploader/Uploader';
