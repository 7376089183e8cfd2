import { create } from 'zustand';

/** How much work covers the screens with the loader; nobody but the work itself can end it. */
export const useRunningWork = create<{ count: number }>()(() => ({ count: 0 }));

const add = (change: number) => useRunningWork.setState(({ count }) => ({ count: count + change }));

let begun = 0;

/** Tells later whether no more such work has begun since. What runs already doesn't count. */
export function followWork(): () => boolean {
  const before = begun;
  return () => before === begun;
}

export const isWorking = () => useRunningWork.getState().count > 0;

/** The loader shows until the last of all such work has ended. */
export async function withLoader<Result>(work: () => Result | Promise<Result>): Promise<Result> {
  begun += 1;
  add(1);
  try {
    return await work();
  } finally {
    add(-1);
  }
}
