import { useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './webPageProps';

/** A frame cannot post by itself: a form is sent into it. */
function post(uri: string, formBody: string, target: string) {
  const form = Object.assign(document.createElement('form'), { method: 'POST', action: uri, target, hidden: true });
  new URLSearchParams(formBody).forEach((value, name) =>
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value })),
  );
  document.body.append(form);
  form.submit();
  form.remove();
}

export function WebPage({ title, uri, formBody, onLoadEnd, style }: WebPageProps) {
  const name = useId();
  useEffect(() => {
    if (formBody !== undefined) post(uri, formBody, name);
  }, [uri, formBody, name]);

  return (
    <View style={[styles.full, style]}>
      <iframe
        title={title}
        name={name}
        src={formBody === undefined ? uri : undefined}
        onLoad={() => onLoadEnd?.()}
        style={{ flex: 1, border: 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
