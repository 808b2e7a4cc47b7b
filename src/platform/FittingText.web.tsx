import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** The browser lays texts out in 64ths of a pixel. */
const finest = 1 / 64;

/** By the measures that the browser draws with: those of the element alone are rounded. */
function isWide(text: HTMLElement) {
  const content = document.createRange();
  content.selectNodeContents(text);
  return content.getBoundingClientRect().width > text.getBoundingClientRect().width + finest;
}

function fit(text: HTMLElement, smallest: number) {
  const isCut = () => isWide(text) || text.scrollHeight > text.clientHeight + 1;
  if (text.style.fontSize) text.style.fontSize = '';
  for (let scale = 0.95; scale >= smallest && isCut(); scale -= 0.05) text.style.fontSize = `${scale}em`;
}

const smallestOf = new WeakMap<Element, number>();

/** Measures once the browser has laid the frame out: asking earlier would make it lay out long lists row by row. */
const watcher = new ResizeObserver((entries) => {
  for (const { target } of entries) {
    watcher.unobserve(target);
    fit(target as HTMLElement, smallestOf.get(target)!);
  }
});

/** The toolkit's browser half cuts a text that does not fit its lines; this one becomes smaller, as on a phone. */
export function FittingText({ minimumFontScale = 0.5, numberOfLines, style, children, ...props }: TextProps) {
  const text = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const shown = text.current!;
    smallestOf.set(shown, minimumFontScale);
    watcher.observe(shown);
    return () => watcher.unobserve(shown);
  });
  return (
    <Text {...props} style={[styles.frame, style]}>
      <Text ref={text as never} numberOfLines={numberOfLines} style={numberOfLines === 1 && styles.line}>
        {children}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({ frame: { maxWidth: '100%' }, line: { display: 'block' as 'flex' } });
