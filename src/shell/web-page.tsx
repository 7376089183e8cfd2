import { PageView } from './screen/page-view';

/** A page that the member only reads. */
export function WebPage({ address, label }: { address: string; label: string }) {
  return (
    <PageView
      source={{ uri: address }}
      label={label}
      style={{ marginTop: 35 }}
      phone={{ bounces: false }}
    />
  );
}
