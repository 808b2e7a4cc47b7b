import { createElement, type ComponentProps } from 'react';
import type { Text as TextType } from 'react-native';

// The record that every import of the toolkit reads, so that it counts for all labels of the app.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const toolkit = require('react-native');
const { Text } = toolkit;

/** The phone's setting for larger letters leaves labels as they are, unless one asks to follow it. */
const Label = (props: ComponentProps<typeof TextType>) => createElement(Text, { allowFontScaling: false, ...props });

Object.defineProperty(toolkit, 'Text', { value: Label });
