import { readList, readNumber, readRecord, readText, readTexts } from '@/core/read';
import type { StepperProps } from '@/kit/stepper/stepper';

/** What a page is about, and whose it is. Whatever the page left out is empty. */
export interface PageSubject {
  title: string;
  subtitle: string;
  user: { name: string; relationship: string; document: string };
}

/** What the private page asks the native frame to draw around it. */
export interface ContainerInfo {
  subheader: PageSubject & { withBtnChangeUser: boolean };
  subheaderStepper: StepperProps;
  isButtom: boolean;
  /** The notice that the page hears when the member wants to go back or to choose another person. */
  onReturnKey: string;
}

/** A page may send anything. What it leaves out here doesn't stay from an earlier message. */
export function readContainerInfo(sent: unknown): ContainerInfo {
  const info = readRecord<ContainerInfo>(sent);
  const subheader = readRecord<ContainerInfo['subheader']>(info.subheader);
  const stepper = readRecord<StepperProps>(info.subheaderStepper);
  return {
    subheader: {
      ...readTexts(subheader, 'title', 'subtitle'),
      user: readTexts(subheader.user, 'name', 'relationship', 'document'),
      withBtnChangeUser: Boolean(subheader.withBtnChangeUser),
    },
    subheaderStepper: {
      ...stepper,
      steps: readList(stepper.steps).map((step) => readTexts(step, 'label')),
      activeStep: readNumber(stepper.activeStep) ?? 0,
      // A page's steps stand on the frame's blue, where "contained" can't be read.
      variant: stepper.variant ?? 'outlined',
    },
    isButtom: Boolean(info.isButtom),
    onReturnKey: readText(info.onReturnKey),
  };
}
