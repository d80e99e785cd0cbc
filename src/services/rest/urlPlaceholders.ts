export const EMPLOYEE_PLACEHOLDER = '__employeeId__';
export const ENVIRONMENT_PLACEHOLDER = '__environmentId__';
export const EMPLOYEE_URL_QUERY_PARAM = '?employee_id=';
