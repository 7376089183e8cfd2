import type { SVGProps } from 'react';

// A browser draws this by itself; the phones' library would be dead weight on the first page.

export function Svg(props: SVGProps<SVGSVGElement>) {
  return <svg aria-hidden {...props} />;
}

export function Path(props: SVGProps<SVGPathElement>) {
  return <path {...props} />;
}
