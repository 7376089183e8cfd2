import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';

// Most pictures are Font Awesome Free (CC BY 4.0, https://fontawesome.com); the rest are our own.

type Shape = {
  path: string;
  /** Width of the line of a shape that is drawn by its edge. */
  line?: number;
  /** How strongly the inside of such a shape is filled. */
  tint?: number;
  transform?: string;
  /** Its own colour, which gives way to the caller's. */
  color?: string;
};

/** A picture as data: its size, the room around it that lines need, and its shapes. */
export type Drawing = { width: number; height: number; margin?: number; shapes: Shape[] };

export function drawn(width: number, height: number, path: string): Drawing {
  return { width, height, shapes: [{ path }] };
}

export function filled({ icon: [width, height, , , path] }: IconDefinition) {
  return drawn(width, height, String(path));
}

/** The line form of a picture that the free set has only as a filled one. */
export function outlined(icon: IconDefinition): Drawing {
  const { shapes, ...size } = filled(icon);
  return { ...size, margin: 20, shapes: [{ ...shapes[0], line: 40 }] };
}

/** Several pictures in one square of 512 points, each with its scale and its middle. */
export function composed(...parts: [picture: Drawing, scale: number, x: number, y: number][]) {
  const shapes = parts.flatMap(([{ width, height, shapes }, scale, x, y]) => {
    const corner = `${x - (width * scale) / 2} ${y - (height * scale) / 2}`;
    return shapes.map(({ transform = '', ...shape }) => ({
      ...shape,
      transform: `translate(${corner}) scale(${scale}) ${transform}`,
    }));
  });
  return { width: 512, height: 512, shapes };
}

const RING: Drawing = {
  width: 512,
  height: 512,
  shapes: [{ path: 'M256 24a232 232 0 1 0 0 464 232 232 0 1 0 0-464z', line: 48 }],
};

export function ringed(icon: IconDefinition) {
  return composed([RING, 1, 256, 256], [filled(icon), 0.5, 256, 256]);
}
