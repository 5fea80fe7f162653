/** Only for where no phone gives its own: a real one never shares it. */
export const deviceId = '00000000-0000-4000-8000-000000000000';
