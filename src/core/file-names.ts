import dayjs from 'dayjs';

/** Keeps a name as people read it, and the file inside its folder. */
export const safeFileName = (name: string) => name.replace(/[/\\\p{Cc}]/gu, '').replace(/^\.+/, '');

/** "20250131-143527", in local time. */
export const fileStamp = () => dayjs().format('YYYYMMDD-HHmmss');
