// What the native side of each view accepts. A prop of another type crashes the app or is ignored.
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { inspect } from 'node:util';
import type { PropTypeAnnotation, SchemaType } from '@react-native/codegen/lib/CodegenSchema';
import { dependencies } from '../../package.json';

// These packages come with React Native, without types.
const normalizeColor: (color: string) => number | null = require('@react-native/normalize-colors');
const codegen: {
  combineSchemasInFileList(paths: string[], platform: null, exclude: null): SchemaType;
} = require('@react-native/codegen/lib/cli/combine/combine-js-to-schema');

type Check = (value: unknown) => boolean;
type Checks = Record<string, Check>;
export type Props = Record<string, unknown>;

const isNumber: Check = value => Number.isFinite(value);
const isString: Check = value => typeof value === 'string';
const isBoolean: Check = value => typeof value === 'boolean';
const isLength: Check = value => isNumber(value) || /^(auto|-?[\d.]+%)$/.test(String(value));
/** Some components pass a colour that they have converted to a number. */
const isColor: Check = value => isNumber(value) || normalizeColor(String(value)) !== null;
const isListOf = (isItem: Check) => (value: unknown) => Array.isArray(value) && value.every(isItem);
/** Whether a value without a declared type can be passed at all. */
const isPlain: Check = value => {
  if (typeof value === 'object') return Object.values(value ?? {}).every(isPlain);
  return typeof value === 'number' ? isNumber(value) : typeof value !== 'function';
};

/** The style, and the common props of React Native's own views, which have no specs. */
const COMMON_PROPS: [RegExp, Check][] = [
  [/color$/i, isColor],
  [/^border\w*Width$|opacity$|^(flex|flexGrow|flexShrink|zIndex|elevation)$/i, isNumber],
  [/^(fontSize|lineHeight|letterSpacing|numberOfLines|maxFontSizeMultiplier|maxLength)$/, isNumber],
  [/^(margin|padding|inset|top|right|bottom|left|start|end)|(width|height|gap|radius)$/i, isLength],
  [/^(testID|nativeID|accessibility(Label|Hint|Role)|font(Family|Weight|Style)|text)$/, isString],
  [/^(accessible|collapsable|focusable|editable|multiline|secureTextEntry|horizontal)$/, isBoolean],
  [/^(allowFontScaling|adjustsFontSizeToFit|scrollEnabled|removeClippedSubviews)$/, isBoolean],
];

/** Libraries that declare their native props in Swift and Kotlin only. */
const OTHER_VIEWS: Record<string, Checks> = {
  RCTVideo: {
    src: isPlain,
    selectedAudioTrack: isPlain,
    selectedTextTrack: isPlain,
    paused: isBoolean,
    muted: isBoolean,
    rate: isNumber,
    volume: isNumber,
    progressUpdateInterval: isNumber,
  },
  ViewManagerAdapter_ExpoImage: {
    source: isPlain,
    placeholder: isPlain,
    transition: isPlain,
    contentFit: isString,
    recyclingKey: isString,
    blurRadius: isNumber,
  },
  ViewManagerAdapter_ExpoLinearGradient: {
    colors: isListOf(isNumber),
    locations: isListOf(isNumber),
    startPoint: isListOf(isNumber),
    endPoint: isListOf(isNumber),
  },
};

function toCheck(type: PropTypeAnnotation): Check {
  switch (type.type) {
    case 'BooleanTypeAnnotation':
      return isBoolean;
    case 'StringTypeAnnotation':
      return isString;
    case 'DoubleTypeAnnotation':
    case 'FloatTypeAnnotation':
      return isNumber;
    case 'Int32TypeAnnotation':
      return Number.isInteger;
    case 'StringEnumTypeAnnotation':
    case 'Int32EnumTypeAnnotation': {
      const options: readonly unknown[] = type.options;
      return value => options.includes(value);
    }
    case 'ReservedPropTypeAnnotation':
      if (type.name === 'ColorPrimitive') return isColor;
      return type.name === 'DimensionPrimitive' ? isLength : isPlain;
    default:
      return isPlain;
  }
}

/** Reads the specs from which React Native generates the native interfaces. */
function readSpecs() {
  const folders = [
    'react-native/src/private/specs_DEPRECATED/components',
    ...Object.keys(dependencies).flatMap(name => {
      const { codegenConfig } = require(resolve('node_modules', name, 'package.json'));
      return codegenConfig?.jsSrcsDir ? `${name}/${codegenConfig.jsSrcsDir}` : [];
    }),
  ];
  const paths = folders.map(path => resolve('node_modules', path)).filter(existsSync);
  const { modules } = codegen.combineSchemasInFileList(paths, null, null);
  return Object.fromEntries(
    Object.values(modules)
      .flatMap(module => (module.type === 'Component' ? Object.entries(module.components) : []))
      .map(([name, { paperComponentName = name, props }]) => [
        paperComponentName,
        Object.fromEntries(props.map(prop => [prop.name, toCheck(prop.typeAnnotation)])),
      ]),
  );
}

const views: Record<string, Checks> = { ...readSpecs(), ...OTHER_VIEWS };

const flatten = (style: unknown): object =>
  Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : Object(style);

/**
 * Describes each prop that the native side of the view would not accept. `nativeProps` has the names
 * that React Native passes on.
 */
export function findInvalidProps(view: string, { style, ...props }: Props, nativeProps: Props) {
  const getCheck = (name: string) =>
    views[view]?.[name] ??
    COMMON_PROPS.find(([names]) => names.test(name))?.[1] ??
    (name in nativeProps && !/^on[A-Z]/.test(name) ? isPlain : undefined);

  return Object.entries({ ...flatten(style), ...props })
    .filter(([name, value]) => value != null && getCheck(name)?.(value) === false)
    .map(([name, value]) => `${view} has ${name}: ${inspect(value)}`);
}
