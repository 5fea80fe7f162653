import { environment } from '@/constants/environment';

function testBankForm(providerId: number, nameField: number, passwordField: number): Record<string, string> {
  const name = environment[`DAG_${providerId}_LOGIN`];
  const password = environment[`DAG_${providerId}_PASSWORD`];
  return name && password ? { [nameField]: name, [passwordField]: password } : {};
}

/** What the login forms of the aggregator's test banks begin with in a developer's build: values by field id. */
export const DAG_PREFILLED_LOGIN_FORM_STATE: Partial<Record<string | number, Record<string, string>>> = {
  16441: testBankForm(16441, 65499, 65500),
  16442: testBankForm(16442, 65501, 65502),
  16445: testBankForm(16445, 65513, 65514),
  18769: testBankForm(18769, 77074, 77075),
};
